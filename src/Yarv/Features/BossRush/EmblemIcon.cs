using System;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>An award of the boss rush, with the number of its season.</summary>
public sealed class EmblemIcon : Component
{
    [Stored] public LoadAsyncImage EmblemImage;
    [Stored] public NumberImages SeasonCount;

    /// <summary>For emblems that can be tapped.</summary>
    [Stored] public YarvButton? Button;

    Action? onClick;

    /// <summary>Null while nothing is shown.</summary>
    public Emblem? Emblem { get; private set; }

    /// <summary>What an earlier set-up has left, or is still loading, gives way.</summary>
    /// <param name="emblem">One without an id is an empty place.</param>
    /// <returns>The picture's load; null without an emblem.</returns>
    public IWaitable? Setup(Emblem? emblem, Action? onClick = null)
    {
        (Emblem, this.onClick) = (emblem, onClick);
        EmblemImage.Cleanup();
        SeasonCount.Show(0);
        if (Button != null)
            Button.Enabled = onClick is not null;
        if (emblem is null)
            return null;
        var picture = AssetPath.BossRush.EmblemIcon;
        var loading = EmblemImage.LoadAsync(picture.Of(emblem.IconId));
        loading.OnComplete(() =>
        {
            if (this != null && Emblem == emblem && emblem.Id != 0)
                SeasonCount.Show(emblem.Season);
        });
        return loading;
    }

    public void OnClick() => onClick?.Invoke();
}
