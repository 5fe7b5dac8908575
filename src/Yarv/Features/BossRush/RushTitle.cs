using System.Collections;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Names a season: by its picture, and by its rules below.</summary>
public sealed class RushTitle : Component
{
    [Stored] public LoadAsyncImage TitleImage;
    [Stored] public Label SubText;

    /// <summary>Ends when the picture is there, if the season has one.</summary>
    public IEnumerator Setup(RushInfo season)
    {
        SubText.Text = $"〜 {season.DescribeRules("総合")} 〜";
        TitleImage.Object.Active = false;
        var picture = AssetPath.BossRush.TitleImage.Of(season.RushId, season.Season);
        if (!AssetManager.Has(picture.Bundle))
            yield break;
        yield return TitleImage.LoadAsync(picture);
        if (this != null)
            TitleImage.Object.Active = TitleImage.IsLoadedAsset();
    }
}
