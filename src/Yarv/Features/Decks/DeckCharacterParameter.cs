using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The plate that tells what a member of the deck is worth.</summary>
public sealed class DeckCharacterParameter : Component
{
    static readonly BaseParamType[] Types = [BaseParamType.Hp, BaseParamType.Sp, BaseParamType.Atk, BaseParamType.Def];

    /// <summary>HP, SP, attack and defence.</summary>
    [Stored] public Label[] Values = [];

    [Stored] public Image RankIcon;

    /// <summary>Shown for an empty place.</summary>
    [Stored] public SceneObject BlankBG;

    /// <summary>Shown for all others.</summary>
    [Stored] public SceneObject BgPlane;

    readonly AssetHolder<Sprite> rankIconHolder = new();
    int prevRankIconId;

    public void SetParameter(UserCharacter character)
    {
        Status.GetDisplayStatus(character, out var status);
        for (var i = 0; i < Values.Length; i++)
            Values[i].Text = ((int)status.BaseParams.GetValue(Types[i])).ToString();
        prevRankIconId = CharacterUtils.RankIcon.LoadAsync(rankIconHolder, RankIcon, status, prevRankIconId);
        Show(true);
    }

    public void Blank()
    {
        RankIcon.Enabled = false;
        Show(false);
    }

    protected override void OnDestroyed() => rankIconHolder.Release();

    void Show(bool hasMember) => (BgPlane.Active, BlankBG.Active) = (hasMember, !hasMember);
}
