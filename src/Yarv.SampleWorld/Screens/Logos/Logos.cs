/*
 * Builds the templates of the banners together with their animation. Logo looks up the name in
 * All, makes a body, lets Fill lay burst, ribbon and letters into it, adds a title or a rank where
 * needed, and plays it all as one clip. LevelUpLogo uses the same Fill, but with three states that
 * a switch moves along. The clip finds objects by path, such as "body/band", so each animated
 * object must bear the name that its path uses.
 */
using System.Collections.Generic;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Banners of great moments: letters drop onto a ribbon before a burst of paper, stay for a while and go.</summary>
public static class Logos
{
    /// <summary>
    /// Seconds until the ribbon is at its widest and the first letter starts to fall.
    /// </summary>
    const float Entrance = 0.3f;
    /// <summary>
    /// Seconds between the starts of two letters. With seven letters the last starts at 0.3 + 6 *
    /// 0.06 = 0.66 and rests at 0.98.
    /// </summary>
    const float LetterStep = 0.06f;
    /// <summary>
    /// Seconds that a logo takes to go. A LogoLook.Length has to be greater, or the keys of the
    /// exit in Logo would lie before zero. It is also the length of the clips of LevelUpLogo.
    /// </summary>
    const float Leaving = 0.3f;

    /// <summary>By the name of their template.</summary>
    public static readonly IReadOnlyDictionary<string, LogoLook> All = new Dictionary<string, LogoLook>
    {
        ["quest_startui"] = new("クエスト開始", "teal") { IsTitled = true },
        ["quest_updataui"] = new("クエスト更新", "sky") { IsTitled = true },
        ["quest_clearui"] = new("クエストクリア", "yuzu") { IsTitled = true },
        ["dungeon_clearui"] = new("ダンジョンクリア", "yuzu") { IsTitled = true },
        ["failed"] = new("しっぱい…", "board", 512),
        ["logo_failed"] = new("しっぱい…", "board", 100),
        ["logo_kuriatassei"] = new("クリア達成", "yuzu", 100),
        ["logo_limitbreak_text"] = new("限界突破", "violet", 100),
        ["logo_eventjob_limitbreak_text"] = new("強化", "coral", 100),
        ["logo_rankup_new"] = new("ランクアップ", "violet", 50),
        ["logo_order"] = new("クエスト受注", "teal", 220),
        ["logo_questclear"] = new("クエストクリア", "yuzu", 100),
        ["logo_bossbattle"] = new("ボスバトル", "coral", 100) { Drop = 240 },
        ["shogo"] = new("称号獲得", "violet") { IsTitled = true, Size = 0.75f, Drop = 290 },
        ["wave_startui"] = new("ウェーブ開始", "sky") { Size = 0.6f, Drop = -28 },      // above the card of the wave
        ["wave_start_bossui"] = new("ボスウェーブ", "coral") { Size = 0.6f, Drop = -28 },
        ["wave_clearui"] = new("ウェーブクリア", "leaf") { Size = 0.58f },       // above the news that the way is free
        ["battle_completeui"] = new("バトル完了", "yuzu"),
        ["timeupui"] = new("タイムアップ", "coral") { IsTitled = true },
        ["logo_targethakken"] = new("ターゲット発見", "coral", 150) { Length = 1.6f },
    };

    public static SceneObject Logo(this Kit kit, string name)
    {
        // A name that All does not hold throws here, before anything is made.
        var look = All[name];
        var root = SceneObject.Template(name);
        // The game enlarges the template by Scale, so drop and size are divided by it first. For
        // "logo_bossbattle" a drop of 240 becomes 2.4 and a size of 1 becomes 0.01, which give 240
        // and 1 again on the screen.
        var body = kit.Box(root.MakeRect(), "body", Place.Middle(0, look.Drop / look.Scale));
        var size = look.Size / look.Scale;
        if (name == "logo_bossbattle")
            kit.Dim(root, size);
        var end = look.Length - Leaving;
        // The body stands at full size from the start, as its parts have entrances of their own.
        // With a length of 2.6 it stays until 2.3, swells to 1.08 at 2.38 and is gone at 2.6.
        var leaving = Clip.Smooth((0, size), (end, size), (end + 0.08f, size * 1.08f), (look.Length, 0));
        var clip = new Clip(name, look.Length).Scale("body", leaving, leaving);

        kit.Fill(body, look, clip);
        if (look.IsTitled)
            kit.AddTitle(root, body, clip);
        if (name == "logo_rankup_new")
            kit.AddRank(root, body, clip);

        var graph = new StateGraph(name);
        graph.State("Play", clip: clip);
        root.Add<Animator>().Table = new ClipTable(graph);
        return root;
    }

    /// <summary>It goes when it is told to.</summary>
    public static CharacterLevelUpLogo LevelUpLogo(this Kit kit)
    {
        // Fill reads Length just for the turn of the burst. The exit does not depend on it, since
        // it waits for the switch.
        var look = new LogoLook("レベルアップ", "yuzu") { Length = 1 };
        var root = SceneObject.Template("logo_levelup");
        root.Active = false;
        var body = kit.Box(root.MakeRect(), "body", Place.Middle(0, -110));
        // The states run from hidden to open when "isOpen" is set, and on to close when it is
        // cleared. Nothing leads out of close.
        var graph = new StateGraph(root.Name).Switch("isOpen");
        graph.State("hidden", clip: Resized("hidden", 0, 0)).To("open").When("isOpen");
        // The body keeps its size of 1 throughout this clip, and what is seen to enter are the
        // parts that Fill animates.
        var opening = Resized("open", 1, 1);
        kit.Fill(body, look, opening);
        graph.State("open", clip: opening).To("close").Unless("isOpen");
        graph.State("close", clip: Resized("close", 1, 0));
        root.Add<Animator>().Table = new ClipTable(graph);

        var logo = root.Add<CharacterLevelUpLogo>();
        logo.Listener = root.Add<AnimatorPlayEndListener>();
        return logo;

        static Clip Resized(string name, float from, float to)
        {
            var size = Clip.Smooth((0, from), (Leaving, to));
            return new Clip(name, Leaving).Scale("body", size, size);
        }
    }

    /// <summary>The ribbon and the letters, with their entrance.</summary>
    static void Fill(this Kit kit, Component body, LogoLook look, Clip clip)
    {
        // Burst, ribbon and letters are made in this order so that each covers the one before.
        kit.Picture(body, $"logo/burst_{look.Paper}", Place.Middle()).Name = "burst";
        // A quick turn from -50 to 0 during the entrance, then a slow drift to 24 for as long as
        // the logo lasts.
        clip.Turn("body/burst", Clip.Smooth((0, -50), (Entrance, 0), (look.Length, 24)));
        Pop(clip, "body/burst", 0);
        kit.Picture(body, $"logo/band_{look.Paper}", Place.Middle()).Name = "band";
        // Hidden until 0.1, a little too large at 0.3 and at rest at 0.4, while the first letters
        // are falling.
        clip.Scale("body/band", Clip.Smooth((0, 0), (0.1f, 0), (Entrance, 1.06f), (Entrance + 0.1f, 1)));
        kit.AddLetters(body, look.Text, clip);
    }

    /// <summary>A dark sheet behind the logo, larger than any stage.</summary>
    static void Dim(this Kit kit, SceneObject root, float size)
    {
        // The sheet hangs from the root and not from the body, so that it does not shrink with the
        // logo. It therefore needs the size itself: 3000 * 0.01 is 30 units, which the game
        // enlarges to 3000.
        var sheet = kit.Make<Image>(root.Transform, "sheet", Place.Middle(), 3000 * size, 3000 * size);
        // The body exists already and would lie beneath the sheet without this.
        sheet.Transform.SiblingIndex = 0;
        // It starts invisible, and LogoBossBattle below gets it to fade.
        sheet.Colour = Palette.Ink.Base.ToColor().Faded(0);
        root.Add<LogoBossBattle>().FadeImage = sheet;
    }

    static void AddRank(this Kit kit, SceneObject root, Component body, Clip clip)
    {
        // The icon has no picture yet and is left to the component. It sits in the body, 104 above
        // the middle, and so leaves with the logo.
        root.Add<CharacterRankUpLogo>().RankIcon = kit.Blank(body, "rank", Place.Middle(0, -104), 120);
        Pop(clip, "body/rank", Entrance);
    }

    static void AddLetters(this Kit kit, Component body, string text, Clip clip)
    {
        // Up to five letters stand at 74. Longer texts shrink to fit 440 units, so that eight
        // letters get 55 each and stay on the ribbon's front of 472.
        var size = System.MathF.Min(74, 440f / text.Length);
        var style = new Lettering(size, 0.06f, Palette.White) { Outline = Palette.Ink, OutlineWidth = 5 };
        for (var i = 0; i < text.Length; i++)
        {
            // Centres the row: three letters of 74 stand at -74, 0 and 74.
            var x = (i - (text.Length - 1) / 2f) * size;
            var letter = kit.Text(body, text[i].ToString(), style, Place.Middle(x, -4));
            // The index keeps the paths apart when a text has the same letter twice.
            letter.Name = $"letter{i}";
            var start = Entrance + i * LetterStep;
            var path = $"body/{letter.Name}";
            // Here y counts upwards, while Place counts downwards, so the last key of 4 is the
            // same spot as the -4 above.
            clip.Move(path, y: Clip.Smooth((start, 84), (start + 0.16f, -4), (start + 0.24f, 12), (start + 0.32f, 4)));
            // Neighbours tilt in opposite directions and keep a slight slant of 3.
            clip.Turn(path, Clip.Smooth((start, i % 2 == 0 ? 24 : -24), (start + 0.3f, i % 2 == 0 ? 3 : -3)));
            // Without this a letter would hang above the ribbon until its turn comes.
            clip.Show(path, Clip.Steps((0, 0), (start, 1)));
        }
    }

    static void AddTitle(this Kit kit, SceneObject root, Component body, Clip clip)
    {
        var tag = kit.Picture(body, "logo/tag", Place.Middle(0, 82));
        tag.Name = "tag";
        root.Add<LogoWithTitle>().Title = kit.Text(tag, "", Lettering.Button, Place.Fill(26, 8, 26, 16));
        // The tag follows at 0.6, after the ribbon has come to rest. Its text is empty until
        // LogoWithTitle gets a title.
        Pop(clip, "body/tag", Entrance + 0.3f);
    }

    static void Pop(Clip clip, string path, float start)
    {
        // One curve serves both axes, so the shape keeps its proportions: from nothing to 1.12 in
        // 0.2 seconds, then back to 1 by 0.3.
        var curve = Clip.Smooth((start, 0), (start + 0.2f, 1.12f), (start + 0.3f, 1));
        clip.Scale(path, curve, curve);
    }
}
