using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What the player is shown when a quest has paid.</summary>
/// <param name="Name">Of the story.</param>
/// <param name="Rewards">Those of the first time come first.</param>
/// <param name="RewardBoxResults">What was in the boxes among them.</param>
/// <param name="PresentItems">There was no room for these.</param>
public sealed record ResultData(
    string Name, MasterOpenQuest Master, List<GeneralItem> Rewards, List<RewardBoxResult> RewardBoxResults, List<GeneralItem> PresentItems);
