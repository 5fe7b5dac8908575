/*
 * Tests attack boxes from their making to their reuse. The constructor hands a box template to the
 * AttackCollisionManager and places a target two units to the right of the attacker, on the layer
 * of enemies. Hit then makes a box two units in front of the attacker, and Touched notes each
 * contact that the physics report. Whom a box may hit is asked of it directly, without physics.
 */
using System.Collections.Generic;
using System.Numerics;
using Yarv;
using Yarv.WebAPI.Model;

public sealed class HitBoxTests : EngineTest
{
    readonly TestObject attacker = TestObject.Create(100, 100);
    readonly Touched target;

    public HitBoxTests()
    {
        AttackCollisionManager.CreateObject().CharacterHitTemplate = Template();
        AttackCollisionManager.I.Setup();
        attacker.TeamId = TeamID.Character;
        target = new SceneObject("target") { Layer = LayerID.EnemyCharacter }.Add<Touched>();
        target.Add<BoxCollider2D>().Trigger = true;
        target.Transform.Position = new Vector3(2, 0, 0);
        Frames(2);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 0)]         // the attacker looks the other way
    public void A_box_that_lives_for_a_moment_still_hits_in_front(bool isLeft, int hits)
    {
        attacker.IsLeft = isLeft;
        // The life of a millisecond is shorter than one frame of four, so the box must get its
        // contact before it is taken away. Exactly one hit is expected, and Initialized shows that
        // the box was given back.
        var box = Hit(lifeTime: 0.001f);
        for (var i = 0; i < 20; i++)
            Frame(0.004);
        Assert.Equal((hits, false), (target.Hits.Count, box.Initialized));
    }

    [Fact]
    public void A_box_that_has_ended_belongs_to_its_next_attack_alone()
    {
        var player = new ActionObjectPlayer();
        var first = Hit(0.001f);
        player.AddHit(first);
        Frames(5);
        var second = Hit(float.PositiveInfinity);
        // Draws boxes until the ended one is handed out again, which relies on ended boxes being
        // reused. The player still has it on its list from the first attack.
        while (second != first)
            second = Hit(float.PositiveInfinity);
        // Clearing the old list must leave the box alone, since it now serves another attack.
        player.ResetHitList();
        Assert.True(second.IsEnterDamage);
        Assert.False(second.IsFood);
    }

    /// <summary>
    /// The attacker belongs to the team Character, so Enemy spares that team and Friend picks it.
    /// All still leaves out NPC.
    /// </summary>
    [Theory]
    [InlineData(AttackTarget.Enemy, TeamID.Enemy, true)]
    [InlineData(AttackTarget.Enemy, TeamID.Character, false)]
    [InlineData(AttackTarget.Friend, TeamID.Character, true)]
    [InlineData(AttackTarget.All, TeamID.NPC, false)]
    public void Who_is_hit(AttackTarget aim, int team, bool isHit)
    {
        var other = TestObject.Create(100, 100);
        other.TeamId = team;
        Assert.Equal(isHit, Hit(1, aim).IsValidHit(other));
    }

    AttackCollision Hit(float lifeTime, AttackTarget aim = AttackTarget.Enemy) => AttackCollision.CreateAttackBoxCollision(
        attacker, new MasterHit { Target = aim }, lifeTime, true, "", new Vector3(2, 0, 0), Vector3.One);

    static SceneObject Template()
    {
        var template = SceneObject.Template("hit");
        template.Tag = "Damage";
        template.Add<Body2D>().Solid = false;
        var box = template.Add<BoxCollider2D>();
        (box.Trigger, box.Size) = (true, new Vector2(0.5f));
        template.Add<AttackCollision>();
        return template;
    }

    sealed class Touched : Component
    {
        public List<Collider2D> Hits { get; } = [];

        protected override void OnTriggerBegin(Collider2D other) => Hits.Add(other);
    }
}
