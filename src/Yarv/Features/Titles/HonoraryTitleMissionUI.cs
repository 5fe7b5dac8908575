using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What one mission of a title asks for, or how many of its missions are done.</summary>
public sealed class HonoraryTitleMissionUI : Component
{
    [Stored] public Label MissionName;
    [Stored] public Label CountText;

    /// <summary>In place of the count once it is done.</summary>
    [Stored] public SceneObject IsClearUI;

    [Stored] public Image Gauge;
    [Stored] public Image Bg;

    /// <summary>Under what is still to be done, and under what is done.</summary>
    [Stored] public Sprite[] Bgs = [];

    public void SetUp(UserMission userMission, MasterMission masterMission) =>
        Show(masterMission.Title.Replace("{0}", $"{masterMission.NeedNum}"), userMission.Progress, masterMission.NeedNum);

    /// <summary>Sums all missions up.</summary>
    public void SetUp(int clearNum, int childMax) => Show("全てのミッションをクリアする", clearNum, childMax);

    void Show(string name, int count, int needed)
    {
        var isDone = count >= needed;
        (MissionName.Text, CountText.Text) = (name, $"{count}/{needed}");
        (IsClearUI.Active, CountText.Object.Active) = (isDone, !isDone);
        Gauge.FillAmount = isDone ? 1 : (float)count / needed;
        Bg.Sprite = Bgs[isDone ? 1 : 0];
    }
}
