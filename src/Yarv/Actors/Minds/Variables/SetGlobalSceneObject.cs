using Engine;

namespace Yarv;

/// <summary>Makes an object known to all graphs, under the name of one of the <see cref="GlobalVariables"/>.</summary>
public sealed class SetGlobalSceneObject : Component
{
    [Stored] public string VariableName = "";

    /// <summary>Null for the component's own object.</summary>
    [Stored] public SceneObject? Target;

    protected override void OnFirstFrame() => GlobalVariables.SetVariable(VariableName, Target == null ? Object : Target);
}
