namespace Quorvane.App;

/// <summary>What a save file holds after its head.</summary>
public interface ISysSaveRecord<T> where T : unmanaged, ISysSaveRecord<T>
{
    static abstract string FileName { get; }

    /// <summary>Four ASCII letters.</summary>
    static abstract string Signature { get; }

    static abstract T CreateDefault();

    /// <summary>Puts the default in place of every value that no version of the game would have stored.</summary>
    static abstract void Repair(ref T record, in T defaults);

    /// <summary>Whether something would be taken back if the other record took the place of this one.</summary>
    bool IsAheadOf(in T other);
}
