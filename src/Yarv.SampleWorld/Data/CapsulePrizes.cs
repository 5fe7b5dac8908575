/*
 * Lists for each capsule which rarities it can have, with the weight, the ether and the reward
 * group of each. A capsule has one row for each rarity, and its weights count only against each
 * other: they add up to 100 for Red, 102 for Blue and 10 for Star.
 */
using System.Collections.Generic;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>What it takes to open capsules, and from which rewards they draw.</summary>
static class CapsulePrizes
{
    public static IReadOnlyList<WorldCore> Rows =>
    [
        Capsule(Capsules.Red, CoreRare.C, 60, 50, Rewards.RedCapsule),
        Capsule(Capsules.Red, CoreRare.B, 30, 100, Rewards.RedCapsule),
        Capsule(Capsules.Red, CoreRare.A, 10, 200, Rewards.FineRedCapsule),
        Capsule(Capsules.Blue, CoreRare.C, 60, 50, Rewards.BlueCapsule),
        Capsule(Capsules.Blue, CoreRare.B, 30, 100, Rewards.BlueCapsule),
        Capsule(Capsules.Blue, CoreRare.A, 10, 200, Rewards.FineBlueCapsule),
        Capsule(Capsules.Blue, CoreRare.Ss, 2, 300, Rewards.PupilCapsule),
        Capsule(Capsules.Star, CoreRare.S, 9, 0, Rewards.StarCapsule),
        Capsule(Capsules.Star, CoreRare.Ss, 1, 0, Rewards.PupilCapsule),
        Capsule(Capsules.Festival, CoreRare.Ss, 1, 150, Rewards.FestivalCapsule),
        Capsule(Capsules.Box, CoreRare.C, 1, 0, Rewards.CapsuleBox),
    ];

    /// <summary>
    /// Weight comes before ether, and both are plain numbers, so the compiler won't notice if they
    /// are swapped.
    /// </summary>
    static WorldCore Capsule(int id, CoreRare rarity, int weight, int ether, int rewards) =>
        new() { CoreId = id, Rarity = (int)rarity, Ether = ether, RewardGroupId = rewards, Weight = weight };
}
