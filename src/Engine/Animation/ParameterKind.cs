namespace Engine;

public enum ParameterKind
{
    Number,
    Switch,

    /// <summary>A switch that goes off when a transition has followed it.</summary>
    Trigger,
}
