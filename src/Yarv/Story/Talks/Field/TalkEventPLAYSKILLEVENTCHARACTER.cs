/*
 * Has the named character play the skill whose id is in cell 7, unless the talk is skipped.
 */
namespace Yarv;

public sealed class TalkEventPLAYSKILLEVENTCHARACTER : TalkFieldStep
{
    int skillId;

    protected override int LeastCells => 9;

    protected override void Read(TalkLine line) => skillId = line.Int(7);

    protected override void Do(Character character)
    {
        if (!IsSkip)
            character.PlaySkillFromID(skillId);
    }
}
