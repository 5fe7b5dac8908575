/*
 * Sets one FsmFloat from another, through the inherited Write.
 */
using Yarv;

namespace Vistrel.Actions.Variable;

public sealed class SetFloat : SetVariableAction<FsmFloat>;
