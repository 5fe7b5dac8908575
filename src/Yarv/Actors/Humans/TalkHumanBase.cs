namespace Yarv;

/// <summary>A human on the stage of a talk: seen from near, and never moving about.</summary>
public abstract class TalkHumanBase : HumanBase;
