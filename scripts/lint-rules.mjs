// The linter's rules of our own.

const isBare = ({ type, name, value, raw }) =>
  (type === "Literal" && (typeof value === "boolean" || raw === "null")) ||
  (type === "Identifier" && name === "undefined");

/** Nobody can tell what `move(critter, true, false, null)` asks for: what is optional goes into a record with names. */
const namedArguments = {
  create(context) {
    const check = (node) => {
      if (node.arguments.filter(isBare).length > 1) {
        context.report({ node, message: "Give these true, false, null and undefined names: pass them in a record." });
      }
    };
    return { CallExpression: check, NewExpression: check };
  },
};

/** Registered under another's name, a class is made and recognised in the other's place. */
const ownName = {
  create(context) {
    return {
      CallExpression(node) {
        const [name, type] = node.arguments;
        const isRegistration = node.callee.property?.name === "register" && node.arguments.length === 2;
        if (isRegistration && type.type === "Identifier" && name.type === "Literal" && name.value !== type.name) {
          context.report({ node, message: `Register ${type.name} under its own name.` });
        }
      },
    };
  },
};

export default { meta: { name: "vantrel" }, rules: { "named-arguments": namedArguments, "own-name": ownName } };
