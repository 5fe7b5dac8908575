namespace Yarv;

/// <summary>How far a player has come in the lessons of the first hours.</summary>
public enum TutorialStatus
{
    None = 0,
    CharaUnselected = 5,
    CharaSelected = 10,
    FakeZeroGarden = 20,
    ArriveIsland = 25,
    UnlockDeck = 30,
    UnlockFood = 40,
    IslandNextDay = 45,
    GetSkill = 47,
    UnlockCapsuleMachine = 50,
    OpenCapsule = 60,
    Clear = 99,
    UnlockSmartPhone = 110,
    UnlockCraft = 120,
    UnlockTaxi = 126,
    UnlockMultiDungeon = 130,
    UnlockShop = 140,
    UnlockBoard = 160,
    UnlockShopClerk = 180,
    UnlockBaron = 200,
    UnlockGradeUpEquipment = 210,
    ClearFirstStage = 220,
    UnlockAll = 255,
}
