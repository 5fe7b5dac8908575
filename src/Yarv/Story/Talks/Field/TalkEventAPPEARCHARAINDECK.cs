/*
 * Has CommonEventAction bring in the deck character whose base id is in Param1 and files him in
 * Controller.Charas under the script's name, where later commands look him up. Play does nothing
 * without a user.
 */
using System.Collections;
using Dravik;

namespace Yarv;

/// <summary>Another of the party steps forward and plays a part.</summary>
public sealed class TalkEventAPPEARCHARAINDECK : TalkEventBase
{
    string name = "";
    int characterId;
    bool isRestored;

    public override IEnumerator? Play() => LocalPlayer.User() == null ? null : WithoutTaps(Appear());

    public override void Release()
    {
        // The user can be gone by the time of the release, so he is asked for again before the
        // original player is restored.
        if (isRestored && LocalPlayer.User() != null)
            CommonEventAction.RestoreOriginPlayer();
    }

    protected override void Setup(TalkLine line) =>
        (characterId, isRestored, name) = (line.Int(TalkLine.Param1), line.Flag(TalkLine.Param2), line[TalkLine.Value]);

    IEnumerator Appear()
    {
        yield return new WaitForCallback(done => Controller.Charas[name] = CommonEventAction.AppearCharaInDeck(
            chara => chara.DataSet.MasterBaseCharacter?.Id == characterId, isRestored, done, playChangeAnime: true));
    }
}
