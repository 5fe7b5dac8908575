namespace Yarv;

/// <summary>The school's door as the way to quests. It stays shut until the school has been presented.</summary>
public sealed class SchoolQuestDoor : SchoolArea
{
    bool isOpen;

    protected override SchoolSceneState Next => SchoolSceneState.QuestSelect;

    /// <summary>The school has been presented: the door opens if the player stands there already.</summary>
    public void ProdactionEnd() => Schoolyard.DoorLight(isOpen);

    protected override void Light(bool isOn)
    {
        isOpen = isOn;
        if (Schoolyard.IsProductionEnd)
            Schoolyard.DoorLight(isOn);
    }
}
