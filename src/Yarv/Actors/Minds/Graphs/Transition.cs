using System.Collections.Generic;
using Engine;
using Vistrel.Conditions;
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel;

/// <summary>A way from one node to another, open while all its conditions hold.</summary>
public sealed class Transition
{
    [Stored] public Node? ToNode;
    [Stored] public List<Condition> Conditions = [];

    public bool Validate()
    {
        if (ToNode is null)
            return false;
        foreach (var condition in Conditions)
            if (condition.Enabled && !condition.Validate())
                return false;
        return true;
    }

    /// <summary>For the reaction to a blow that the character takes in the given state.</summary>
    public bool Validate(CharacterStateType nowState, DamageData data)
    {
        if (ToNode is null)
            return false;
        foreach (var condition in Conditions)
            if (condition.Enabled && !condition.Validate(nowState, data))
                return false;
        return true;
    }

    internal void OnEnter(Node from)
    {
        foreach (var condition in Conditions)
        {
            condition.Bind(from);
            condition.Enter();
        }
    }

    internal void OnExit()
    {
        foreach (var condition in Conditions)
            condition.Leave();
    }
}
