/*
 * Builds one panel for each service: the methods here lay out the widgets and hand them over
 * through the fields of StrokePanel, ClockPanel and SoundPanel, which do the work. Each method
 * finishes its template first and calls Stage.Show last, because that puts a copy on the canvas.
 * Clocks and Sounds set up their managers before they build the panel. The order of the arrays
 * matters, since positions, music priorities and volume types follow from the index.
 */
using System;
using System.IO;
using System.Linq;
using Yarv;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>The game's services, to be tried out: touch, sound and clock.</summary>
static class ServiceExhibits
{
    /// <summary>
    /// Eight entries fill two rows of four. A ninth would start a row at 104 + 2 * 112 = 328 and
    /// cover the jingle buttons, which begin at 338.
    /// </summary>
    static readonly (string Icon, string Name, string Cue)[] EffectSounds =
    [
        ("coin", "コイン", "se_00000016"), ("capsule_box", "ごほうび", "se_00000041"), ("recipe", "紙", "se_00000042"), ("stamp", "はんこ", "se_10000076"),
        ("sword", "ひとふり", "se_10000015"), ("heart", "回復", "se_10000126"), ("bulb", "ひらめき", "se_00000117"), ("phone", "電話", "se_00000021"),
    ];

    /// <summary>By priority.</summary>
    static readonly (string Name, string Music)[] Music =
        [("学校", "BGM_school"), ("草原", "BGM_plain"), ("ボス", "BGM_area_boss02"), ("けっか", "BGM_00000002")];

    /// <summary>
    /// Three buttons end at 20 + 2 * 182 + 172 = 556, level with the card below; a fourth would
    /// need narrower steps.
    /// </summary>
    static readonly (string Name, string Cue)[] Jingles = [("合図", "JIN000"), ("勝利", "JIN009"), ("危険", "JIN013")];

    public static void Touches(Stage stage)
    {
        var kit = stage.Kit;
        var panel = kit.Screen<StrokePanel>("Touches");
        kit.Picture(panel, "ui/ground", Place.Fill());
        kit.Header(panel, "指の動き", "bulb");
        var card = kit.Card(panel, Place.At(20, 110, 536, 392));
        panel.State = kit.Text(card, "None", Lettering.Heading, Place.At(24, 20, 300, 40), TextAlignment.MiddleLeft);
        panel.Stroke = kit.Text(card, "0.0 cm", Lettering.Heading, Place.TopRight(24, 20).Sized(160, 40), TextAlignment.MiddleRight);
        kit.Picture(card, "ui/rule", Place.Strip(72, 2, 20, 20));
        // Seven lines, 41 apart: the last starts at 86 + 6 * 41 = 332 and ends at 368, inside the
        // card's height of 392. Only the first has the larger lettering.
        panel.Reports = [.. Enumerable.Range(0, 7).Select(i => kit.Text(card, "", i == 0 ? Lettering.Body : Lettering.Second, Place.Strip(86 + i * 41, 36, 24, 24), TextAlignment.MiddleLeft))];
        kit.Text(panel, "ここでタップ、フリック、なぞる", Lettering.Body, Place.Strip(740, 40));
        panel.Pad = kit.Pad(panel);
        // The canvas gets a copy of the panel, so its fields have to be filled by now; what is set
        // on the template later does not reach that copy.
        stage.Show(panel);
    }

    public static void Clocks(Stage stage)
    {
        TimeManager.CreateObject();
        var kit = stage.Kit;
        var panel = kit.Screen<ClockPanel>("Clocks");
        kit.Ground(panel);
        kit.Header(panel, "三つの時計", "bulb");
        var card = kit.Card(panel, Place.At(20, 110, 536, 252));
        panel.Machine = Row(0, "この機械");
        panel.Server = Row(1, "サーバー");
        panel.Game = Row(2, "ゲーム");

        kit.Text(panel, "サーバーの時計を動かす", Lettering.Body, Place.At(24, 394, 528, 36), TextAlignment.MiddleLeft);
        (string Name, int Minutes)[] moves = [("－1日", -1440), ("－1時間", -60), ("＋1時間", 60), ("＋1日", 1440)];
        // Each button binds its own number of minutes as the argument of Move, so one handler
        // serves all four. The last ends at 20 + 3 * 137 + 125 = 556, the right edge of the card
        // above.
        for (var i = 0; i < moves.Length; i++)
            kit.SmallButton(panel, moves[i].Name, Place.At(20 + i * 137, 440, 125, 48)).OnClick.Bind(panel.Move, moves[i].Minutes);

        panel.Dial = kit.ClockWindow(panel, Place.At(24, 540));
        kit.Text(panel, "90 分の期限", Lettering.Body, Place.At(220, 548, 160, 44), TextAlignment.MiddleLeft);
        panel.Limit = kit.Timer(panel, Place.At(384, 548).Sized(168, 44));
        panel.Asked = kit.Text(panel, "", Lettering.Body, Place.Bottom(120).Sized(528, 36));
        kit.Button(panel, "サーバーに合わせる", Place.Bottom(36).Sized(360, 70), panel.Ask, ButtonKind.Main);
        stage.Show(panel);

        // Adds a named row to the card and returns the label on its right, which the panel fills
        // later. It uses the card from outside, so it can be called only once that is made.
        Label Row(int index, string name)
        {
            // Rows start at 16, 90 and 164. The rule lies 2 above its row, and the first row has
            // none.
            var top = 16 + index * 74;
            if (index > 0)
                kit.Picture(card, "ui/rule", Place.Strip(top - 2, 2, 20, 20));
            kit.Text(card, name, Lettering.Body, Place.At(24, top, 160, 70), TextAlignment.MiddleLeft);
            return kit.Text(card, "", Lettering.Heading, Place.TopRight(24, top).Sized(320, 70), TextAlignment.MiddleRight);
        }
    }

    public static void Sounds(Stage stage)
    {
        // Comes first, so that SoundManager is there before a panel that uses it is shown.
        OpenSounds();
        var kit = stage.Kit;
        var panel = kit.Screen<SoundPanel>("Sounds");
        kit.Ground(panel);
        kit.Header(panel, "音の台", "phone");
        var player = panel.Add<PlaySoundHelper>();
        for (var i = 0; i < EffectSounds.Length; i++)
        {
            var (icon, name, cue) = EffectSounds[i];
            // Four to a row: entry 5 lies in column 1 of row 1, at 20 + 137 = 157 across and 104 +
            // 112 = 216 down.
            var place = Place.At(20 + i % 4 * 137, 104 + i / 4 * 112, 125, 100);
            var card = kit.Button(panel, name, place, "ui/card", null);
            card.ResouceSoundName = "";
            card.OnClick.Bind(player.PlaySE, cue);
            kit.Icon(card.TargetTransform!, icon, Place.Top(10), 48);
            kit.Text(card.TargetTransform!, name, Lettering.Note with { Colour = Palette.Ink }, Place.Strip(62, 26, 6, 6));
        }

        for (var i = 0; i < Jingles.Length; i++)
            kit.SmallButton(panel, Jingles[i].Name, Place.At(20 + i * 182, 338, 172, 48)).OnClick.Bind(panel.PlayJingle, Jingles[i].Cue);

        var requests = kit.Card(panel, Place.At(20, 408, 536, 322));
        // Music and Requests run in parallel: toggle i asks for Music[i] with priority i, which is
        // also the number written beside it.
        panel.Music = [.. Music.Select(tune => tune.Music)];
        panel.Requests = [.. Music.Select((tune, i) =>
        {
            kit.Text(requests, $"{i}", Lettering.Heading, Place.At(24, 14 + i * 56, 40, 52));
            kit.Text(requests, tune.Name, Lettering.Body, Place.At(80, 14 + i * 56, 260, 52), TextAlignment.MiddleLeft);
            return kit.Toggle(requests, Place.TopRight(24, 18 + i * 56));
        })];
        panel.Playing = kit.Text(requests, "", Lettering.Body, Place.At(24, 254, 320, 48), TextAlignment.MiddleLeft);
        kit.SmallButton(requests, "小さく・大きく", Place.TopRight(20, 254).Sized(170, 48), panel.Dim, ButtonKind.Cancel);

        string[] faders = ["音楽", "効果音", "声"];
        // SoundPanel takes a fader by the numeric value of its SoundVolumeType, so the order of
        // these names must follow that enum. The spread runs the lambda at once, which creates the
        // labels and sliders here.
        panel.Faders = [.. faders.Select((name, i) =>
        {
            kit.Text(panel, name, Lettering.Body, Place.At(32, 754 + i * 78, 160, 56), TextAlignment.MiddleLeft);
            return kit.Slider(panel, Place.At(268, 754 + i * 78));
        })];
        stage.Show(panel);
    }

    /// <summary>Takes the sample world's sounds from where its build keeps them. The first time they are made here.</summary>
    static void OpenSounds()
    {
        // The same folder as BuiltWorld's cache, so what is made for one is found by the other.
        var cache = new BuildCache(Path.Combine(AppContext.BaseDirectory, "../../../world-cache"));
        var folder = SoundContent.Make(cache);
        var presets = new BundleWriter();
        // Each bank is read from the program folder and stored under the same name with another
        // ending: Sound/SE/PresetSE.bank becomes Sound/SE/PresetSE.bytes. Both are in Resources
        // before Sound.Open runs.
        foreach (var name in (string[])["Sound/SE/PresetSE", "Sound/BGM/PresetBGM"])
            presets.Add(name + ".bytes", new BytesAsset { Bytes = File.ReadAllBytes(Path.Combine(folder, "program", name + ".bank")) });
        Resources.Open(presets.ToArray());
        Sound.Open();
        // Nothing is fetched: the callback gets the path in the server folder at once, within the
        // call, and without a check that the file exists.
        SoundManager.CreateObject().ResourceManager.Download = (name, onEnd) => onEnd(Path.Combine(folder, "server", name));
    }
}
