/*
 * Sets one FsmString from another, through the inherited Write.
 */
using Yarv;

namespace Vistrel.Actions.Variable;

public sealed class SetString : SetVariableAction<FsmString>;
