/*
 * Sets one FsmInt from another, through the inherited Write.
 */
using Yarv;

namespace Vistrel.Actions.Variable;

public sealed class SetInt : SetVariableAction<FsmInt>;
