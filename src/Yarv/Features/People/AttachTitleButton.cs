using System;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A title that the player can bear, or has still to earn.</summary>
public sealed class AttachTitleButton : Component
{
    [Stored] public YarvButton Button;

    /// <summary>Chosen, to be chosen, and locked.</summary>
    [Stored] public SceneObject[] ButtonBgs = [];

    [Stored] public Label[] Texts = [];

    Action<AttachTitleButton>? onClick;
    bool isActivate;

    public int TitleId { get; private set; }

    /// <summary>A title that no table knows has no button.</summary>
    public void Setup(HonoraryTitleData data, Action<AttachTitleButton> onClick)
    {
        (TitleId, isActivate, this.onClick) = (data.HonoraryTitleId, data.IsActivate, onClick);
        var title = MasterDataManager.I.MasterHonoraryTitleList.Get(TitleId);
        Object.Active = title is not null;
        foreach (var text in Texts)
            text.Text = isActivate ? title?.Name ?? "" : "？？？";
        Button.Enabled = isActivate;
        SetSelect(false);
    }

    public void SetSelect(bool isSelect)
    {
        var look = !isActivate ? 2 : isSelect ? 0 : 1;
        for (var i = 0; i < ButtonBgs.Length; i++)
            ButtonBgs[i].Active = i == look;
    }

    public void OnClick() => onClick?.Invoke(this);
}
