/*
 * Sends the player by taxi to the target and waits for the answer; a target below -1 goes nowhere.
 */
using System.Collections;
using Dravik;
using Yarv.MMO;

namespace Yarv;

public sealed class TalkEventFASTTRAVEL : TalkTravel
{
    protected override IEnumerator Travel()
    {
        if (Target >= -1)
            yield return new WaitForCallback(done => MmoManager.I.FastTravelTaxi(Target, FastTravelEventType.None, _ => done()));
    }
}
