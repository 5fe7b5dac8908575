/*
 * Lets a second client, the friend, share a room with the player and checks both directions: the
 * friend's blows move his copy on the player's side, and the player's attacks reach the friend as
 * messages. In both tests the friend enters and tells an idle state before anything else.
 */
using System;
using System.Linq;
using System.Numerics;
using System.Threading.Tasks;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

/// <summary>A friend who fights beside the player.</summary>
public sealed class StrikingFriendTests : FriendTest
{
    /// <summary>
    /// The friend enters here, and Ground counts its steps from here.
    /// </summary>
    const float From = 14;

    [Fact]
    public async Task A_friend_who_strikes_on_is_seen_where_he_strikes()
    {
        Register("ひなた");
        ArriveInField();
        using var friend = await RoomClient.Enter(LocalServers!, From, "そうた");
        Pass(2, () => Tell(friend, CharacterStateType.Idle, Ground(0)));
        Until(() => CopyOf(friend) is { MainChara.Working: true }, "the friend");

        for (var blow = 1; blow <= 3; blow++)
        {
            var place = Ground(blow);
            Strike(friend, place, blow);
            // Steps are 0.9 apart and the tolerance is 0.6, so a copy that stayed at the last
            // blow's place doesn't pass.
            Until(() => MathF.Abs(CopyOf(friend)!.MainChara.Transform.Position.X - place.X) < 0.6f, $"blow {blow}");
        }
    }

    /// <summary>Who hears two skills by one number takes the second for the first, which reaches him twice at a border.</summary>
    [Fact]
    public async Task A_friend_tells_the_end_of_a_combo_from_the_special_skill_after_it()
    {
        const int attack = 23;
        Register("ひなた");
        ArriveInField();
        using var friend = await RoomClient.Enter(LocalServers!, From, "そうた");
        Pass(1, () => Tell(friend, CharacterStateType.Idle, Ground(0)));
        var pupil = (Human)UserManager.I.MyUser.MainChara;
        // Looks among blows 0 to 9 for the one that ends the combo and throws if there is none.
        // With the count set there, a single attack is already the final one.
        pupil.NormalAttackComboCount = Enumerable.Range(0, 10).First(blow => TypeOf(pupil.GetNormalAttackSkillId(blow)) == SkillType.FinalAttack);
        pupil.SetState(CharacterStateType.NormalAttack);
        Until(() => pupil.CurrentStateType == CharacterStateType.Idle, "the end of the combo");
        Assert.True(pupil.PlaySpecialSkill());
        Frames(20);

        // A tuple is filled from left to right, so first is the message heard earlier.
        var (first, second) = (friend.Hear<AttackPcApiParam>(attack), friend.Hear<AttackPcApiParam>(attack));
        Assert.Equal((SkillType.FinalAttack, SkillType.SpecialSkill), (TypeOf(first.AttackId), TypeOf(second.AttackId)));
        Assert.NotEqual(first.AttackCount, second.AttackCount);
    }

    /// <summary>
    /// A skill that the master data lack counts as type 0.
    /// </summary>
    static SkillType TypeOf(int skill) => (SkillType)(MasterDataManager.I.MasterDataSkills.Get(skill)?.Type ?? 0);

    /// <summary>
    /// Ground(2) is at 14 + 1.8 = 15.8.
    /// </summary>
    static Vector2 Ground(int steps) => new(From + 0.9f * steps, 5);

    /// <summary>
    /// The blow's number goes out as AttackCount, so each strike differs from the one before.
    /// </summary>
    static void Strike(RoomClient friend, Vector2 place, int blow) => friend.Send(new StatusPcApi
    {
        Param =
        {
            CharaId = friend.Map.Resume.CharaId, State = (int)CharacterStateType.NormalAttack, AttackCount = blow, Pos = [place.X, place.Y],
            Velocity = [0, 0], Flags = 2, Hp = 540, MaxHp = 540, Sp = 300, MaxSp = 300, Enchants = [], View = [place.X - 30, -25, 60, 60],
        },
    });
}
