/*
 * Kinds of scenery that MasterEnvironment.EnvId holds as an int, so an unset id reads as
 * Grassland.
 */
using Sunderbow.ProtoGen;

namespace Yarv.WebAPI.Model;

/// <summary>
/// Within this namespace the bare name means this enum even where System is imported above the
/// namespace; the .NET class must be written System.Environment.
/// </summary>
[ModelEnum]
public enum Environment
{
    Grassland = 0,
    Mine = 1,
    CampingCar = 2,
    Craft = 3,
    Remains = 4,
    Seabed = 5,
    Forest = 6,
    Town = 7,
    City = 8,
    LobbyInside = 9,
    LobbyOutside = 10,
    School = 11,
    Wilderness = 12,
    Waterside = 13,
    OpeningSchool = 14,
    OpeningSpace = 15,
    OpeningTemple = 16,
    OpeningTemple2 = 17,
    OpeningTemple3 = 18,
    OpeningTemple4 = 19,
    Chinatown = 20,
    OpeningIsland1 = 21,
    OpeningIsland2 = 22,
    DungeonLobby = 23,
    HighDifficultyDungeon = 24,
    TowerOfLunarEclipse = 25,
    RuinEventBattle = 26,
    HighDifficultyDungeonDamage = 27,
    Prison = 28,
    StarBattle = 29,
    ForestJungle = 30,
    Jungle = 31,
    Jail = 32,
    Neon = 33,
    Fes = 34,
}
