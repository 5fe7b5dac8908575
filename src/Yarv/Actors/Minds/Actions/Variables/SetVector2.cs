/*
 * Sets one FsmVector2 from another, through the inherited Write.
 */
using Yarv;

namespace Vistrel.Actions.Variable;

public sealed class SetVector2 : SetVariableAction<FsmVector2>;
