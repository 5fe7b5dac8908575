namespace Yarv;

/// <summary>Who moves before whom within each step of a frame; lower numbers come first. What has no number here is 0.</summary>
public static class UpdateOrders
{
    public const int TimeManager = -1000;

    /// <summary>Also for the back key: touches are read before anything acts on them.</summary>
    public const int InputManager = -900;

    public const int StageManager = -800;
    public const int MyUser = -700;
    public const int Field = -600;

    /// <summary>Also for the other players.</summary>
    public const int UserManager = -500;

    /// <summary>For all kinds of character controllers.</summary>
    public const int Controller = -400;

    public const int VistrelBehaviour = -350;
    public const int ParameterEffectManager = -320;
    public const int AnimationRotateLimitter = -310;
    public const int CharacterManager = -300;

    /// <summary>Also for bullets.</summary>
    public const int AttackCollision = -250;

    public const int MmoManager = -200;
    public const int CharacterShadow = -150;

    /// <summary>For all cameras that lead the view.</summary>
    public const int GameCamera = -100;

    /// <summary>For cameras that copy their parent.</summary>
    public const int ChildCamera = -90;

    /// <summary>What follows a camera is placed here: first canvas points of objects, then labels, balloons and cursors.</summary>
    public const int CameraManager = -80;

    public const int EffectManager = 100;
    public const int UIManager = 200;
    public const int SoundManager = 300;

    /// <summary>The task scheduler's own number, which it brings along.</summary>
    public const int TaskGroupManager = 900;
}
