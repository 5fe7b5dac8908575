namespace Vistrel.Actions.YarvCharacter;

/// <summary>The graph's variable counts hundredths; only whole seconds are waited.</summary>
public sealed class SettingExitFloatTimeAction : SettingExitTimeAction
{
    protected override float Seconds => Variables.Value / 100;
}
