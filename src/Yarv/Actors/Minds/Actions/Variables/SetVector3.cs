/*
 * Sets one FsmVector3 from another, through the inherited Write.
 */
using Yarv;

namespace Vistrel.Actions.Variable;

public sealed class SetVector3 : SetVariableAction<FsmVector3>;
