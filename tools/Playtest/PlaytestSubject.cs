namespace Quorvane.Playtest;

/// <summary>What a run plays and reads its figures from.</summary>
public abstract class PlaytestSubject
{
    /// <summary>Run so many frames when neither the command line nor <see cref="End"/> says anything.</summary>
    public virtual int DefaultFrames => 600;

    /// <summary>Pictures to take when the command line names none.</summary>
    public virtual int[] DefaultShots => [];

    /// <summary>Frames, and with them the input, count from here on. Loading takes no set time.</summary>
    public virtual bool IsReady => true;

    /// <summary>What runs now is only the way to what is asked for, and needs no pictures.</summary>
    public virtual bool IsHurrying => false;

    /// <summary>How it ended; none while it goes on.</summary>
    public virtual string? End => null;

    /// <summary>How far it is, for people.</summary>
    public virtual string Moment => "";

    public virtual long Score => 0;
    public virtual int Deaths => 0;
    public virtual int Bombs => 0;
    public virtual int AutoBombs => 0;
    public virtual IReadOnlyList<ShipHit> Hits => [];
    public virtual int Enemies => 0;
    public virtual int Shots => 0;
    public virtual int Kills => 0;
    public virtual int Cancelled => 0;
    public virtual int Items => 0;
    public virtual int Multiplier => 0;

    /// <summary>Enemies that are still there, and where: whoever never leaves keeps a stage from ending.</summary>
    public virtual string? Remaining => null;

    /// <summary>Of a boss; else none.</summary>
    public virtual IReadOnlyList<BossGrade>? Grades => null;

    /// <summary>Equal for equal plays; of a play one word for every ten seconds.</summary>
    public virtual string? StateHash => null;

    /// <summary>Update thread, at the end of every frame.</summary>
    public virtual void Watch()
    {
    }

    /// <summary>Main thread, once the application has started and before its first frame.</summary>
    public abstract void Start();
}
