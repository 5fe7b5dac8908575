using System;
using System.Collections.Generic;
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>
/// Writes the script of a talk. The first line brings the stage in, the last one is said. Texts break with \n and hold no comma.
/// </summary>
sealed class TalkScript
{
    readonly List<string> lines = [];
    readonly List<string> spoken = [];
    readonly Dictionary<int, (string Place, Speaker Who)> cast = [];

    /// <summary>A picture or scenery has come before the field: nobody there is seen.</summary>
    bool isFieldHidden;

    /// <param name="isOverField">The field goes on behind the talk; otherwise it stands still.</param>
    public TalkScript(bool isOverField = false) => Add("TALKFRAME", "", "", isOverField ? "INFRAME" : "OUTFRAME");

    /// <summary>People come onto the stage and look at each other.</summary>
    public TalkScript Enter(Speaker left, Speaker right) => Enter("LM", left, "R").Enter("RM", right, "L");

    /// <summary>Somebody comes to a place; whoever stood there has left.</summary>
    public TalkScript Enter(string place, Speaker who, string looksTo)
    {
        Leave(one => one == place);
        cast[who.BaseCharacter] = (place, who);
        return Add("POPCHARA", place, "", $"{who.BaseCharacter}", looksTo);
    }

    /// <summary>Somebody comes into a talk over the field, beside the player, who stands in its middle.</summary>
    public TalkScript Enter(Speaker who) => Enter("RS", who, "L");

    /// <summary>Somebody on the stage turns round.</summary>
    public TalkScript Turn(Speaker who, string looksTo) => Add("CHARADIR", cast[who.BaseCharacter].Place, "", looksTo);

    /// <summary>Everybody has left, and nobody stands before the picture.</summary>
    public TalkScript Leave() => Leave(static _ => true);

    /// <summary>Whoever stands on the stage changes his face with the word. Others speak from where they are.</summary>
    public TalkScript Say(Speaker who, string text, Mood? mood = null)
    {
        var place = cast.TryGetValue(who.BaseCharacter, out var role) ? role.Place : "";
        if (mood is { } face && place.Length > 0)
            Look(place, face);
        spoken.Add(text);
        return Add("TALK", place.Length > 0 ? place : PlaceInField(who), who.Name, "Normal", place.Length > 0 ? "LipSync" : "", $"{who.BaseCharacter}", text);
    }

    /// <summary>Something lies over the face of somebody on the stage from now on.</summary>
    /// <param name="cover">One of <see cref="FaceSheet"/>. Null takes it away, and the mood with it.</param>
    public TalkScript Cover(Speaker who, string? cover) => Add("CHANGEEXPRESSION", "", "", $"{who.BaseCharacter}", cover ?? "default");

    /// <summary>Nobody says this.</summary>
    public TalkScript Tell(string text)
    {
        spoken.Add(text);
        return Add("TALK", "", "-", "Narration", "", "0", text);
    }

    /// <summary>One of the gallery's sheets comes before the stage, in place of another one.</summary>
    /// <param name="picture">Null takes it away.</param>
    public TalkScript Show((string File, int Sheet)? picture)
    {
        isFieldHidden |= picture is not null;
        return Value("SETFGTEXTURE", picture is var (file, sheet) ? AssetPath.Gallery.GetSheetName(file, sheet) : "");
    }

    /// <summary>Scenery hides the field from now on.</summary>
    /// <param name="place">One of <see cref="TalkTales.Places"/>.</param>
    /// <param name="isOutside">It is as bright there as in the field.</param>
    public TalkScript At(string place, bool isOutside = false)
    {
        isFieldHidden = true;
        return Add("SETBGTEXTURE", "", "", isOutside ? "TRUE" : "", "", "", place);
    }

    /// <summary>One of <see cref="TalkTales.Sheets"/> is held up for a moment.</summary>
    public TalkScript HoldUp(string sheet) => Add("VIEWTEXTURE", "", "", "TRUE", "", "", sheet, "2", "0", "240", "0.3", "", "0.5");

    /// <summary>One of <see cref="TalkTales.Sheets"/> hangs behind the talk until its end.</summary>
    public TalkScript Pin(string sheet) => Add("VIEWBACKTEXTURE", "", "", "", "", "", sheet, sheet, "0", "290", "0.5");

    /// <summary>Somebody on the stage plays a timeline of <see cref="TalkActs"/>.</summary>
    public TalkScript Act(Speaker who, int timeline, Mood mood)
    {
        var place = cast[who.BaseCharacter].Place;
        return Look(place, mood).Add("PLAYACTION", place, "", "", "", "", $"{timeline}");
    }

    /// <summary>A mark pops up at the head of somebody on the stage, and goes with him.</summary>
    /// <param name="mark">One of the feelings in <see cref="Effects"/>.</param>
    public TalkScript Feel(Speaker who, int mark) => Add("FACIALEFECTPLAY", "", "", $"{who.BaseCharacter}", $"{mark}", "", "update");

    /// <summary>Lines for those who have this pupil. All others go on behind them.</summary>
    public TalkScript IfInParty(Speaker pupil, Action<TalkScript> steps)
    {
        Add("JUMPPARTY", "", "", "IsParty", $"{pupil.BaseCharacter}", "", "2");
        var first = lines.Count;
        steps(this);
        lines.Insert(first, $"JUMP,,,,,,{lines.Count - first + 1},");
        return this;
    }

    public TalkScript Wait(float seconds) => Value("WAIT", seconds.ToString());

    /// <summary>The player finds a picture in the gallery from now on.</summary>
    public TalkScript Remember(int galleryId) => Value("GALLERYREGIST", $"{galleryId}");

    /// <summary>Presents a recipe that the player gets with the quest.</summary>
    public TalkScript Teach(int recipeId) => Value("OPENUNLOCKRECIPEANIMATION", $"{recipeId}");

    /// <summary>An event follows.</summary>
    public TalkScript Then(int eventId) => Value("STARTEVENTATTALKEND", $"{eventId}");

    public TalkScript Music(string name) => Value("BGM", name);

    public TalkScript Sound(string name) => Value("SE", name);

    /// <exception cref="WorldException">The script wouldn't play, or couldn't be read.</exception>
    public TextAsset Build(int id, Font font)
    {
        if (spoken.Where(text => !TalkScreen.HasRoomFor(text, font)).ToArray() is { Length: > 0 } tooLong)
            throw new WorldException(tooLong.Select(text => $"Talk {id}: '{text.Replace("\n", @"\n")}' is too long for its balloon. Break it, or say it in two."));
        var wrong = lines.Find(static line => !TalkCommands.Has(line[..line.IndexOf(',')]));
        if (wrong is not null || !lines[^1].StartsWith("TALK,"))
            throw new WorldException($"Talk {id}: '{wrong ?? lines[^1]}' is no command, or the last line isn't said.");
        return new TextAsset { Name = $"talk_{id:D8}", Text = string.Join('\n', lines) };
    }

    /// <summary>
    /// けい stands on the left of her board, and わし先生 on the right of whoever talks to him. All others are only heard: in the middle stands
    /// whoever leads the party.
    /// </summary>
    string PlaceInField(Speaker who) => isFieldHidden ? "" : who == Speaker.Kei ? "LM" : who == Speaker.Washi ? "RM" : "";

    TalkScript Leave(Func<string, bool> isPlace)
    {
        foreach (var (id, (place, _)) in cast.Where(one => isPlace(one.Value.Place)).ToArray())
        {
            Add("CHARADELETE", place);
            cast.Remove(id);
        }

        return this;
    }

    TalkScript Look(string place, Mood face) => Add("CHARAFACIAL", place, "", "-", $"{face}", $"{face}");

    TalkScript Value(string command, string value) => Add(command, "", "", "", "", "", value);

    TalkScript Add(params string[] cells)
    {
        if (cells.FirstOrDefault(static cell => cell.Contains(',')) is { } text)
            throw new WorldException($"A comma would cut '{text}' in two. Write 、 instead.");
        lines.Add(string.Join(',', cells).Replace("\n", @"\n") + ",");
        return this;
    }
}
