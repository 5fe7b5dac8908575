/*
 * Passes one FsmArray to another's SetValue, through the inherited Write.
 */
using Yarv;

namespace Vistrel.Actions.Variable;

public sealed class SetArray : SetVariableAction<FsmArray>;
