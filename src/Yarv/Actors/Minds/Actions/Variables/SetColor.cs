/*
 * Sets one FsmColor from another, through the inherited Write.
 */
using Yarv;

namespace Vistrel.Actions.Variable;

public sealed class SetColor : SetVariableAction<FsmColor>;
