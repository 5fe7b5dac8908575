/*
 * Sets eyebrows, eyes and mouth of the people at the flagged places, one person after the other,
 * each as soon as the face is set up.
 */
using System.Collections;
using System.Collections.Generic;

namespace Yarv;

/// <summary>People change their faces: eyebrows, eyes and mouth, each for itself.</summary>
public sealed class TalkEventCHARAFACIAL : TalkEventBase
{
    const string FromValue = "String";

    TargetPositionFlag places;
    string eyebrow = "";
    string eye = "";
    string mouth = "";

    public override IEnumerator? Play()
    {
        var people = Panel.GetCharacters(places);
        return people.Count > 0 ? WithoutTaps(Change(people)) : null;
    }

    protected override void Setup(TalkLine line)
    {
        (places, eye, mouth) = (line.Places(), Read(TalkLine.Param2), Read(TalkLine.Param3));
        // The eyes must be read first, for an empty eyebrow cell borrows their name: "smile" for
        // the eyes alone gives "smile" for both, while "-" for the eyebrows gives an empty name.
        eyebrow = line.IsEmpty(TalkLine.Param1) ? eye : Read(TalkLine.Param1);

        string Read(int cell)
        {
            // "String" sends the reader to the Value cell, whose text may again be "-".
            var name = line[cell] == FromValue ? line[TalkLine.Value] : line[cell];
            return name == "-" ? "" : name;
        }
    }

    IEnumerator Change(List<TalkHumanBase> people)
    {
        foreach (var person in people)
        {
            // Somebody without a face controller doesn't match the pattern and isn't waited for.
            while (person != null && person.FacialController is { IsCompleteSetup: false })
                yield return null;
            if (person != null)
                person.FacialChange(eyebrow, eye, mouth);
        }
    }
}
