namespace Quorvane.Stg;

public sealed partial class BulletEngine
{
    /// <summary>
    /// Bits that several engines wait for: an enemy sets one when it dies, and the bullets it left behind fly on.
    /// </summary>
    public sealed class WaitFlagHolder : VclObjectPoolItem
    {
        public uint m_wait_flag;

        private int m_reference;

        public WaitFlagHolder Setup()
        {
            m_wait_flag = 0;
            m_reference = 1;
            return this;
        }

        public void AddReference() => m_reference++;

        public void TearDown()
        {
            m_reference--;
            if (m_reference == 0) ReturnToPool();
        }
    }
}
