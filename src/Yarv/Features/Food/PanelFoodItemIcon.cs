using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// One kind of food on the panel. A tap chooses it and a second one eats it; it can also be dragged onto whoever is to have it.
/// </summary>
public sealed class PanelFoodItemIcon : Component, IDrag
{
    /// <summary>How near the finger must come to a player's middle, squared, in world units.</summary>
    const float ReachSquared = 5;

    /// <inheritdoc cref="ReachSquared"/>
    const float OwnReachSquared = 8;

    /// <summary>The shared icon is put in here.</summary>
    [Stored] public RectTransform IconRoot;

    /// <summary>Shown around the chosen food.</summary>
    [Stored] public SceneObject ChosenFrame;

    PanelFood panel = null!;
    IconButton iconButton = null!;
    UserBase? currentUser;
    bool isDragging;

    public UserFood UserFood { get; private set; } = null!;

    /// <summary>Makes the icon of a copy, which belongs to the panel.</summary>
    public void SetUpFoodIcon(PanelFood owner, SceneObject iconTemplate, UserFood food)
    {
        (panel, UserFood) = (owner, food);
        iconButton = Instantiate(iconTemplate, IconRoot).Get<IconButton>()!;
        iconButton.SetUpFoodIcon(food, IconButtonMode.FoodButton, true);
        iconButton.SetClickAction(() => panel.SelectFood(this));
        ChosenFrame.Active = false;
    }

    public void SetNum(int num) => iconButton.SetNum(num);

    public void OnBeginDrag(PointerEvent e)
    {
        if (!panel.TakesInput)
            return;
        isDragging = true;
        panel.DragIcon.SetUpFoodIcon(UserFood, IconButtonMode.FoodButton, false);
        panel.DragIconRoot.Object.Active = true;
        OnDrag(e);
    }

    public void OnDrag(PointerEvent e)
    {
        if (!isDragging)
            return;
        panel.DragIconRoot.LocalPosition = new Vector3(UIManager.I.GetUIPos(e.Position), 0);
        var candidate = FindTarget(e.Position);
        if (candidate == currentUser)
            return;
        currentUser = candidate != null && panel.OpenTargetBalloon(UserFood, candidate) ? candidate : null;
        if (currentUser == null)
            panel.CloseTargetBalloon();
    }

    public void OnEndDrag(PointerEvent e)
    {
        if (!isDragging)
            return;
        var target = currentUser;
        CancelDrag();
        panel.OnDropIcon(this, target);
    }

    /// <summary>The food goes back to its place.</summary>
    public void CancelDrag()
    {
        if (!isDragging)
            return;
        isDragging = false;
        currentUser = null;
        panel.DragIconRoot.Object.Active = false;
        panel.CloseTargetBalloon();
    }

    /// <summary>The player nearest to the finger, if near enough.</summary>
    static UserBase? FindTarget(Vector2 finger)
    {
        if (!CameraManager.IsValid || CameraManager.I.MainCamera == null || LocalPlayer.MainChara() is not { } own)
            return null;
        var camera = CameraManager.I.MainCamera.MyCamera;
        var place = camera.ScreenToWorld(new Vector3(finger, camera.WorldToScreen(own.GetCenterPosition()).Z)).AsVector2();
        UserBase? nearest = null;
        var least = float.MaxValue;
        foreach (var user in UserManager.I.Users)
        {
            if (!user.HasMainChara)
                continue;
            var distance = Vector2.DistanceSquared(user.MainChara.GetCenterPosition().AsVector2(), place);
            if (distance < least)
                (nearest, least) = (user, distance);
        }

        return least < (nearest == UserManager.I.MyUser ? OwnReachSquared : ReachSquared) ? nearest : null;
    }
}
