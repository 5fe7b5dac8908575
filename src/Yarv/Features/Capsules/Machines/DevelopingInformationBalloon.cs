using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Tells how far the capsule in a machine is.</summary>
public sealed class DevelopingInformationBalloon : BehaviourBase
{
    [Stored] public SceneObject GaugeRoot;
    [Stored] public Image Gauge;
    [Stored] public Label GaugeCurrent;
    [Stored] public Label GaugeMax;

    /// <summary>How far above the place's own point it stands.</summary>
    [Stored] public float Rise = 30;

    public void Setup(DevelopingNode node)
    {
        var rect = (RectTransform)Transform;
        rect.Position = node.MyRectTransform.Position;
        rect.AnchoredPosition += new Vector2(0, Rise);
        var ether = node.Machine.UserCore?.Ether ?? 0;
        Gauge.FillAmount = GaugeFilling.Share(ether, node.MaxPoint);
        GaugeCurrent.Text = ether.ToString();
        GaugeMax.Text = node.MaxPoint.ToString();
        GaugeRoot.Active = node.Machine.HasCoreMachine;
    }
}
