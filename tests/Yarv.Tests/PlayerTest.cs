namespace Yarv.Tests;

/// <summary>The player and his character, which nothing holds yet.</summary>
public abstract class PlayerTest : PanelTest
{
    protected PlayerTest()
    {
        Network.MasterDataManager.CreateObject();
        CharacterManager.CreateObject();
        ParameterEffectManager.CreateObject();
        SoundManager.CreateObject();
        PreloadSoundHolder.CreateObject();
        EffectManager.CreateObject();
        PlacementObjectManager.CreateObject();
        GlobalDataManager.CreateObject();
        UserManager.CreateObject().MyUser = new SceneObject("me").Add<MyUser>();
        Player = CreateCharacter();
    }

    protected Human Player { get; }

    /// <summary>One more of the party.</summary>
    protected static Human CreateCharacter()
    {
        var human = new SceneObject("human").Add<Human>();
        human.SetupCollision(isEnemy: false);
        human.AddController<UserAutoController>();
        human.PartsCompleteSetup();
        return human;
    }

    /// <summary>Lets the character live on ground that is wider than any test needs.</summary>
    protected void Land()
    {
        new SceneObject("ground") { Layer = LayerID.Stage }.Add<PolylineCollider2D>().Points = [new(-90, 0), new(90, 0)];
        Player.MoveController.IsEnablePhysics = true;
        CharacterManager.I.AddAliveCharaList(TeamID.Character, Player);
    }
}
