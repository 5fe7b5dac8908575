using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A line of a character's profile. As long as it is a secret, a tap tells how it comes out.</summary>
public sealed class ProfileParamData : Component
{
    const string Secret = "？？？";

    [Stored] public LabelAndText LabelAndText;

    ProfileData? data;

    /// <summary>Without a text, there is no line.</summary>
    public void Setup(ProfileData? entry)
    {
        data = entry;
        LabelAndText.SetCharasPram(null, entry is { IsRelease: true } ? entry.ItemValue : Secret);
        Object.Active = entry is { ItemValue.Length: > 0 } or { IsRelease: false, CondType: not ProfileReleaseCond.InitialRelease };
    }

    public void OnClick()
    {
        if (data is { IsRelease: false } secret)
            ProfileInfoPopup.CreatePopup(Get<PanelBase>(Scope.Parents)!, secret.CondType switch
            {
                ProfileReleaseCond.CharacterGrade => $"キャラクタのグレードが\n「{secret.CondVal}」\nになると開放されます。",
                ProfileReleaseCond.ClearQuestId => $"クエスト\n「{secret.CondName}」\nをクリアすると開放されます。",
                _ => "",
            });
    }
}
