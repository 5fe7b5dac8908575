using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The craft room itself: its workshops, the camera that goes between them, who works there and who helps.</summary>
public sealed partial class CraftRoom : SpaceBase
{
    const double GlideTime = 0.25;
    const double ZoomTime = 0.2;

    /// <summary>Of the camera over the whole room.</summary>
    const float TopFov = 30;

    /// <summary>Of the camera at a workshop, over which something opens below.</summary>
    const float WorkShopSlant = -0.35f;

    /// <summary>The middle of the room.</summary>
    [Stored] public SceneObject MainTarget;

    /// <summary>Where the room's people stand as long as nobody works.</summary>
    [Stored] public WorkShop CraftTopWorkShop;

    [Stored] public WeaponWorkShop WeaponWorkShop;
    [Stored] public ArmorWorkShop ArmorWorkShop;
    [Stored] public CookingWorkShop CookingWorkShop;
    [Stored] public ItemWorkShop ItemWorkShop;

    SceneObject cameraTarget = null!;
    CraftRoomCamera mainCamera = null!;
    Tween? glide;

    public override float BaseLeft => -30;

    public override float BaseRight => 30;

    public override float BaseBottom => -20;

    public override float BaseTop => 40;

    /// <summary>Where the room's people are or go.</summary>
    public WorkShop SelectedWorkshop { get; private set; } = null!;

    WorkShop[] WorkShops => [WeaponWorkShop, ArmorWorkShop, CookingWorkShop, ItemWorkShop];

    public override void Cleanup()
    {
    }

    public void SetCamera(CraftRoomCamera camera)
    {
        mainCamera = camera;
        camera.MyCamera.FieldOfView = TopFov;
        camera.Setup(cameraTarget, this);
        camera.MoveForceTargetPos();
    }

    /// <summary>Glides to a workshop. The people of the room come along, and the crafter says what is made there.</summary>
    /// <param name="isAction">So near that one sees how it is done.</param>
    public Tween ChangeCameraTarget(WorkShop workShop, bool isAction = false, bool isSilent = false)
    {
        if (!isSilent && (workShop != SelectedWorkshop || workShop == CraftTopWorkShop))
            PlayCharacterVoice(workShop.Voice);
        return isAction
            ? Glide(workShop, workShop.CameraTarget, workShop.ZoomTargetFov, workShop.ZoomObliquiness)
            : Glide(workShop, workShop.CameraTarget, workShop.TargetFov, WorkShopSlant);
    }

    /// <summary>Back over the whole room.</summary>
    public Tween SetDefaultCameraTarget() => Glide(CraftTopWorkShop, MainTarget, TopFov, 0);

    /// <summary>Nearer to the workshop, or back again.</summary>
    public void ChangeCraftActionCamera(bool isActive)
    {
        var workShop = SelectedWorkshop;
        Look(ZoomTime, isActive ? workShop.ZoomTargetFov : workShop.TargetFov, isActive ? workShop.ZoomObliquiness : WorkShopSlant);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        SelectedWorkshop = CraftTopWorkShop;
        cameraTarget = new SceneObject("CameraTarget", Transform);
        cameraTarget.Transform.Position = MainTarget.Transform.Position;
        LoadSounds();
    }

    protected override void OnDestroyed()
    {
        glide?.Kill();
        ReleaseSounds();
        ReleasePeople();
        base.OnDestroyed();
    }

    Tween Glide(WorkShop workShop, SceneObject target, float fov, float slant)
    {
        if (workShop != SelectedWorkshop)
            MovePeople(workShop);
        SelectedWorkshop = workShop;
        var place = target.Transform.Position with { Z = cameraTarget.Transform.Position.Z };
        return Look(GlideTime, fov, slant, cameraTarget.Transform.MoveTo(place, GlideTime));
    }

    /// <summary>Another look goes on from where the last one has come to.</summary>
    TweenSequence Look(double seconds, float fov, float slant, Tween? move = null)
    {
        glide?.Kill();
        var look = new TweenSequence()
            .Append(Tween.To(mainCamera, static camera => camera.MyCamera.FieldOfView, static (camera, value) => camera.MyCamera.FieldOfView = value, fov, seconds))
            .Join(Tween.To(mainCamera, static camera => camera.Obliqueness, static (camera, value) => camera.Obliqueness = value, new Vector2(0, slant), seconds));
        if (move is not null)
            look.Join(move);
        glide = look.On(this);
        return look;
    }
}
