/*
 * Looks up a character by the text in cell 7, files him in Controller.Charas under the name in
 * cell 6 and fades him in with duration 0. A line under eight cells does nothing.
 */
using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>Gives somebody who is in the field a name in the script.</summary>
public sealed class TalkEventSETCHARAINGAME : TalkStep
{
    string name = "";
    string whom = "";

    protected override void Setup(TalkLine line)
    {
        if (line.Cells.Length >= 8)
            (name, whom) = (line[6], line[7]);
    }

    protected override void Do()
    {
        if (name.Length == 0 || Find() is not { } character || character == null)
            return;
        Controller.Charas[name] = character;
        character.FadeIn(0);
    }

    Character? Find()
    {
        // Text that reads as a whole number, such as "12", counts as an id and is not compared
        // with names.
        if (int.TryParse(whom, out var id))
            return CommonEventAction.GetCharacter(id);
        var everybody = new List<Character>();
        CharacterManager.I.GetAll(Scope.Children, everybody);
        return everybody.Find(character => character.Name == whom);
    }
}
