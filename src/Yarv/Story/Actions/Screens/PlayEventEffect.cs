using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Plays one of the great logos.</summary>
public sealed class PlayEventEffect : EventCall
{
    [Stored] public LogoType Logo;

    /// <summary>Only for logos of quests.</summary>
    [Stored] public string TitleName = "";

    protected override void Begin(Action onEnd) => UIManager.I.PlayLogo(Logo, true, onComplete: onEnd, title: TitleName);
}
