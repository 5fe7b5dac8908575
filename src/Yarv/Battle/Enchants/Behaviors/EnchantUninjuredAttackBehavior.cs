namespace Yarv;

/// <summary>
/// Makes attacks stronger, or criticals likelier, from one event to the next. Parameters: 0 which of both; 1 the step and 2 the most, in
/// hundredths; 3 the event that raises it and 4 the one that ends it; 5 the skills that profit.
/// </summary>
sealed class EnchantUninjuredAttackBehavior : EnchantBehavior
{
    const int OnAttack = 0;
    const int OnDamage = 1;

    float bonus;

    public EnchantUninjuredAttackBehavior(EnchantEffectData data) : base(data) => Reset();

    float Step => this[1] / 100f;

    /// <summary>What the owner's attack gains. It may raise or end the bonus.</summary>
    /// <param name="isCritical">Asks for the chance of a critical, in ten-thousandths; or else for the attack factor, in percent.</param>
    public float Attack(bool isCritical, in EnchantQuestion question)
    {
        if (this[0] == 1 != isCritical || this[3] != OnAttack && this[4] != OnAttack)
            return 0;
        var gained = Answers(question) ? bonus : 0;
        Change(this[3] == OnAttack);
        return gained;
    }

    /// <summary>The owner has been hurt.</summary>
    public void Damage()
    {
        if (this[3] == OnDamage || this[4] == OnDamage)
            Change(this[3] == OnDamage);
    }

    public void Reset() => bonus = Step;

    public override void Restore()
    {
        base.Restore();
        Reset();
    }

    void Change(bool rises) => bonus = rises ? System.MathF.Min(bonus + Step, this[2] / 100f) : Step;
}
