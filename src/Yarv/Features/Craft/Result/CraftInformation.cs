using Engine;

namespace Yarv;

/// <summary>What a craft costs, how long it takes, and how good the work will be.</summary>
public sealed class CraftInformation : Component
{
    [Stored] public Label MoneyText;
    [Stored] public Label TimeText;

    /// <summary>Either one or the other is shown at each place.</summary>
    [Stored] public SceneObject[] GoodPredictionImages = [];
    [Stored] public SceneObject[] BadPredictionImages = [];

    /// <param name="time">In seconds.</param>
    public void Setup(int money, int time, int quality)
    {
        (MoneyText.Text, TimeText.Text) = ($"{money}", SecToTime(time));
        for (var i = 0; i < GoodPredictionImages.Length; i++)
            (GoodPredictionImages[i].Active, BadPredictionImages[i].Active) = (i < quality, i >= quality);
    }

    internal static string SecToTime(int sec) => sec switch
    {
        >= 3600 => $"{sec / 3600}時間{sec / 60 % 60}分{sec % 60}秒",
        >= 60 => $"{sec / 60}分{sec % 60}秒",
        _ => $"{sec}秒",
    };
}
