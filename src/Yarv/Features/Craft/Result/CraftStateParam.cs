using Engine;

namespace Yarv;

/// <summary>What something is worth in one respect. A dash stands for nothing.</summary>
public class CraftStateParam : Component
{
    static readonly Color NonActiveTextColor = new(0.31f, 0.31f, 0.31f);

    /// <summary>The paper and the name of the value, in dark or pale.</summary>
    [Stored] public SceneObject ActiveParamImage;
    [Stored] public SceneObject NonActiveParamImage;
    [Stored] public Label ParamText;

    public void Setup(int param)
    {
        (ActiveParamImage.Active, NonActiveParamImage.Active) = (param != 0, param == 0);
        (ParamText.Text, ParamText.Colour) = param != 0 ? ($"{param}", Color.White) : ("ー", NonActiveTextColor);
    }
}
