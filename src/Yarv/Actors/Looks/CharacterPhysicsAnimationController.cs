/*
 * Hangs spring bones on a character's skeleton and moves them after its pose. The constructor does
 * all the building: it looks up joints by path and takes hair type, skirt limit and arm shape from
 * the owner's data, so later changes of that data are not followed. OnLateUpdate steps the bones
 * gathered in the list, and Cleanup destroys them along with the tip objects made for the ends of
 * chains.
 */
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Lets hair, clothes and sleeves swing. What a skeleton doesn't have is left out.</summary>
public sealed class CharacterPhysicsAnimationController
{
    const string Spine = "Root/j_spine1/j_spine2";
    const string Hair1 = Spine + "/j_head/j_back_hair1";
    const string Hair2 = Hair1 + "/j_back_hair2";
    const string Hair3 = Hair2 + "/j_back_hair3";

    const float DefaultLimit = 40;
    const float SleeveLimit = 120;

    /// <summary>Kinds of bodies whose left sleeve hangs on a further bone.</summary>
    const int LongArmTemplateId = 3000000;

    /// <summary>A skirt that is too tight to swing, among the marks of a body's clothes.</summary>
    const int StiffSkirt = 0x80;

    readonly List<PhysicsBoneBase> bones = [];
    /// <summary>
    /// Holds just the objects made by AddTip. Tips found in the skeleton are not listed, so Cleanup
    /// leaves them alone.
    /// </summary>
    readonly List<SceneObject> tips = [];
    readonly Character owner;

    public CharacterPhysicsAnimationController(Character owner)
    {
        this.owner = owner;
        AddHair(owner.DataSet.HairPhysics);
        AddSpring(Spine + "/j_mant", null, 0.002f, 0.0001f, DefaultLimit);

        var skirt = SkirtLimit(owner.DataSet.GetEquippedEquipment(EquipPositionType.Body, isDefault: false, isAvatar: false));
        AddSpring("Root/j_r_skirt1", null, 0.002f, 0.0001f, skirt);
        AddSpring("Root/j_l_skirt1/j_l_skirt2", null, 0.002f, 0.0001f, skirt);
        if (owner.DataSet.MasterBaseCharacter is { Gender: (int)Gender.Female })
            AddBreast();

        var leftArm = Spine + "/j_l_shoulder/j_l_arm";
        // The path must be extended before the left sleeve's path is built from it.
        if (owner.DataSet.MasterBaseCharacter is { TemplateId: LongArmTemplateId })
            leftArm += "/j_l_arm2";
        AddSpring(Spine + "/j_r_shoulder/j_r_arm/j_r_hurisode", null, 0.002f, 0.0001f, SleeveLimit);
        AddSpring(leftArm + "/j_l_hurisode", null, 0.002f, 0.0001f, SleeveLimit);
    }

    /// <summary>How much the springs may turn the bones; 0 leaves the pose alone.</summary>
    public float Influence { get; set; } = 1;

    public void OnLateUpdate()
    {
        if (Influence <= 0)
            return;
        // The bones get the square of the frame time: a frame of 0.02 seconds passes 0.0004.
        var time = (float)Clock.Delta;
        var drag = -owner.MoveController.Velocity;      // loose parts stay behind
        foreach (var bone in bones)
            bone.UpdateSpring(time * time, drag, Influence);
    }

    public void SetEnable(bool enable)
    {
        foreach (var bone in bones)
            bone.SetEnable(enable);
    }

    public void Cleanup()
    {
        // Bones go before the tips, since a bone refers to its tip as its child.
        foreach (var bone in bones)
            EngineObject.Destroy(bone);
        foreach (var tip in tips)
            EngineObject.Destroy(tip);
        bones.Clear();
        tips.Clear();
    }

    /// <summary>
    /// No clothes give 40 degrees. Marks of 0x81 contain 0x80 and give 0; marks of 0x01 don't, and
    /// the clothes' own limit counts.
    /// </summary>
    static float SkirtLimit(MasterEquipment? clothes) =>
        clothes is null ? DefaultLimit : (clothes.BottomDaf & StiffSkirt) != 0 ? 0 : clothes.BottomSpringLimitDegree;

    void AddHair(HairPhysics hair)
    {
        // The TalkOn kinds swing like their plain ones. A kind not named here gets no hair
        // springs.
        switch (hair)
        {
            case HairPhysics.Hard or HairPhysics.HardTalkOn:
                AddHair(0.01f, 15, 5, 10);
                break;
            case HairPhysics.Middle or HairPhysics.MiddleTalkOn:
                AddHair(0.01f, 30, 10, 20);
                break;
            case HairPhysics.Soft or HairPhysics.SoftTalkOn:
                AddHair(0.05f, 60, 20, 40);
                AddSpring(Spine + "/j_head/j_twintail1/j_twintail2", null, 0.01f, 0.05f, 15);
                break;
        }
    }

    /// <summary>
    /// Each joint points to the next, and stiffness halves from one to the next. If the third joint
    /// is missing, the second has no tip and gets no spring either, while the first still swings.
    /// </summary>
    void AddHair(float drag, float limit1, float limit2, float limit3)
    {
        AddSpring(Hair1, Hair2, 0.008f, drag, limit1);
        AddSpring(Hair2, Hair3, 0.004f, drag, limit2);
        AddSpring(Hair3, null, 0.002f, drag, limit3);
    }

    void AddBreast()
    {
        // The component sits on the spine joint, with the breast joint as its child.
        if (Add<VerticalSpringBone>(Spine, Spine + "/j_breast", 0.5f, 0.05f) is not { } bone)
            return;
        bone.ResetParam();
        bone.LimitDegree = 45;
        bone.SpringForce = new Vector2(0, 0.0002f);
        // Grows with the owner's height: a vertical scale of 1.5 gives 0.3. The axis below reads
        // this value, so it must be set first.
        bone.Radius = 0.2f * owner.Transform.Scale.Y;
        bone.BoneAxis = new Vector2(0, bone.Radius);
    }

    /// <param name="limit">In degrees.</param>
    /// <inheritdoc cref="Add"/>
    void AddSpring(string path, string? tipPath, float stiffness, float drag, float limit)
    {
        if (Add<SpringBone>(path, tipPath, stiffness, drag) is { } bone)
            bone.LimitDegree = limit;
    }

    /// <param name="tipPath">Null for the last bone of a chain: it gets a tip as far away as it is from the bone before.</param>
    T? Add<T>(string path, string? tipPath, float stiffness, float drag) where T : PhysicsBoneBase, new()
    {
        // The joint is checked first, so no tip is made for a joint that doesn't exist.
        if (owner.Find(path) is not { } joint || (tipPath is null ? AddTip(joint) : owner.Find(tipPath)) is not { } tip)
            return null;
        var bone = joint.Add<T>();
        bone.Child = tip.Transform;
        bone.StiffnessForce = stiffness;
        bone.DragForce = drag;
        bones.Add(bone);
        return bone;
    }

    SceneObject AddTip(SceneObject joint)
    {
        var tip = new SceneObject(joint.Name + "add", joint.Transform);
        // A joint at (0, 0.1, 0) from its parent gets a tip at (0, 0.1, 0) from itself, which
        // gives the last bone a length and direction.
        tip.Transform.LocalPosition = joint.Transform.LocalPosition;
        tips.Add(tip);
        return tip;
    }
}
