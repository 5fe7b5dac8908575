/*
 * Sets one FsmBool from another, through the inherited Write.
 */
using Yarv;

namespace Vistrel.Actions.Variable;

public sealed class SetBool : SetVariableAction<FsmBool>;
