namespace Yarv;

/// <summary>What a face shows only while the body looks to one side.</summary>
sealed record TalkHumanFace(ActiveListener Root, ActiveListener OpenEye, ActiveListener SemiOpenEye)
{
    /// <param name="side">L or R.</param>
    public static TalkHumanFace Of(ActiveListenerPresets parts, char side)
    {
        var root = $"Skin/FrontHead/SkinHeadFront_{side}";
        var eyes = $"{root}/SkinEyeFront_{side}/f_eye";
        return new(parts.HeadDic[root], parts.EyeDic[$"{eyes}_open_{side}"], parts.EyeDic[$"{eyes}_semiopen_{side}"]);
    }

    public void Show(bool isShown, CharacterEyeState eyes)
    {
        Root.SetActive(isShown);
        OpenEye.SetActive(eyes == CharacterEyeState.Open);
        SemiOpenEye.SetActive(eyes == CharacterEyeState.HalfOpen);
    }
}
